import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { EmptyView } from '@/ui/display/EmptyView';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { theme } from '@/ui/theme';
import { MemberExpenseItem } from './MemberExpenseItem';
import { useMemberExpenses } from './useMemberExpenses';

type Props = Pick<ScreenProps<SettingsParams, SettingsRoute.MemberExpenses>, 'navigation'>;

/** What the person has spent for the company, and what became of it. */
export default function MemberExpensesScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { expenses, read } = useMemberExpenses();
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          headerRight: ({ tintColor }) => (
            <IconButton
              icon="material-community/plus"
              label={t('expenses:create.addTitle')}
              color={tintColor}
              onPress={() => navigation.navigate(MainNavigatorRoute.ExpensesCreate)}
            />
          ),
        }}
      />
      <LongList
        data={expenses}
        read={read}
        keyOf={({ _id }) => _id}
        renderRow={(expense) => (
          <MemberExpenseItem
            expense={expense}
            // The second of two quick presses finds it open.
            onPress={() =>
              navigation.navigate(SettingsRoute.MemberExpensesDetail, { expenseId: expense._id })
            }
          />
        )}
        empty={
          <EmptyView
            icon={<Icon name="custom/monetization" size={85} color={theme.colors.grey[400]} />}
            text={t('expenses:create.emptyView')}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
});
