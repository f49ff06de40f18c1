import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShowAllButton } from '@/features/shifts/tasks/ShowAllButton';
import { TaskListFrame } from '@/features/shifts/tasks/TaskListFrame';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { groupTasks } from '@/model/scheduling/task/groupTasks';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { Spinner } from '@/ui/display/Spinner';
import { useFormValue } from '@/ui/form/useForm';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { Accordion } from '@/ui/layout/Accordion';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventForm } from '../values/EventManageFormValues';
import { TaskItem } from './TaskItem';

const FEW_LISTS = 2;
const { grey } = theme.colors;

interface Props {
  form: EventForm;
  /** Where the tasks of another place or time come from. */
  read: Pick<Read<unknown>, 'isLoading' | 'error' | 'refresh'>;
}

/** The tasks that come with the shift's place and time. */
export function TasksField({ form, read }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  const [isWhole, setIsWhole] = useState(false);
  const tasks = useFormValue(form, 'tasks');
  const taskLists = useFormValue(form, 'taskLists');
  const title = (
    <View style={styles.title}>
      <Text weight="bold">{t('event:manageShift.tasks', { count: tasks.length })}</Text>
      {read.isLoading && <Spinner size={14} color={grey[600]} />}
    </View>
  );
  if (!tasks.length)
    return (
      <View style={styles.empty}>
        {title}
        {read.error ? (
          <NotLoadedRow {...read} />
        ) : (
          <Text size={12} color={grey[700]}>
            {t('event:manageShift.tasksEmpty')}
          </Text>
        )}
      </View>
    );

  const groups = groupTasks(tasks);
  return (
    <Accordion condensed headerContent={title}>
      {groups.slice(0, isWhole ? undefined : FEW_LISTS).map(({ taskListId, tasks: ofList }) => (
        <TaskListFrame key={taskListId ?? ''} {...{ taskListId, taskLists }}>
          {ofList.map((task) => (
            <TaskItem
              key={task._id}
              task={task}
              isFramed={!taskListId}
              onPressInfo={() =>
                navigation.push(EventManageModalRoute.TaskInfo, { taskEntry: task })
              }
            />
          ))}
        </TaskListFrame>
      ))}
      {groups.length > FEW_LISTS && <ShowAllButton isWhole={isWhole} onChange={setIsWhole} />}
      <Text size={12} color={grey[700]} style={styles.note}>
        {t('event:manageShift.tasksWarning')}
      </Text>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // As high as with tasks: their coming moves nothing.
  empty: { minHeight: 48, justifyContent: 'center' },
  note: { marginVertical: 10 },
});
