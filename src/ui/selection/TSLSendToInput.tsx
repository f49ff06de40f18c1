import { useId, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { textScale } from '@/platform/textScale';
import { FieldMessage } from '../form/FieldMessage';
import { Icon } from '../Icon';
import { inputStyle } from '../inputStyle';
import { Chip } from '../display/Chip';
import { MemberAvatar } from '../people/MemberAvatar';
import { Text } from '../Text';
import { theme } from '../theme';
import {
  selectionKeys,
  type TSLEntities,
  type TSLEntity,
  type TSLKind,
  tslKinds,
  type TSLSelection,
} from './tslEntities';

interface Props {
  entities: TSLEntities;
  selection: TSLSelection;
  onChange: (kind: TSLKind, ids: string[]) => void;
  error?: string;
  searchQuery: string;
  onSearchQuery: (text: string) => void;
}

/** One chosen thing, or all of a kind that has too many to name them. */
type Entry = { kind: TSLKind; ids: string[]; entity?: TSLEntity };

const MOST_NAMED = 3;

const { primary, grey } = theme.colors;

const icons: Record<TSLKind, string> = {
  member: 'material-community/account-multiple-outline',
  team: 'material-community/account-multiple-outline',
  skill: 'custom/skill',
  location: 'material/location-on',
};

/** Whom a message goes to, each of which can be taken back, and the search for more. */
export function TSLSendToInput({
  entities,
  selection,
  onChange,
  error,
  searchQuery,
  onSearchQuery,
}: Props) {
  const { t } = useTranslation();
  const errorId = useId();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);

  const entries = tslKinds.flatMap((kind): Entry[] => {
    const ids = selection[selectionKeys[kind]];
    if (ids.length > MOST_NAMED) return [{ kind, ids }];
    return ids.map((one) => ({
      kind,
      ids: [one],
      entity: entities[kind].find(({ _id }) => _id === one),
    }));
  });

  const remove = ({ kind, ids }: Entry) =>
    onChange(
      kind,
      selection[selectionKeys[kind]].filter((one) => !ids.includes(one)),
    );

  const removeLast = () => {
    const last = entries.at(-1);
    // Nobody sees an entry whose record is gone.
    if (last?.entity || (last && last.ids.length > 1)) remove(last);
  };

  return (
    <View style={styles.field}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[styles.box, focused && styles.focusedBox]}
      >
        <Text size={12} color={grey[700]}>
          {t('tsl.sendTo')}
        </Text>
        <View style={styles.entries}>
          {entries.map((entry) => (
            <EntryChip key={`${entry.kind} ${entry.ids[0]}`} entry={entry} onRemove={remove} />
          ))}
          <TextInput
            ref={input}
            aria-label={t('tsl.sendTo')}
            aria-invalid={!!error}
            aria-describedby={error && errorId}
            value={searchQuery}
            onChangeText={onSearchQuery}
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Backspace' && !searchQuery) removeLast();
            }}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            autoCorrect={false}
            selectionColor={primary[400]}
            style={styles.input}
          />
        </View>
      </Pressable>
      <View style={styles.message}>
        {!!error && (
          <FieldMessage id={errorId} error>
            {error}
          </FieldMessage>
        )}
      </View>
    </View>
  );
}

function EntryChip({ entry, onRemove }: { entry: Entry; onRemove: (entry: Entry) => void }) {
  const { t } = useTranslation();
  const { kind, ids, entity } = entry;
  const isSummary = ids.length > MOST_NAMED;
  if (!entity && !isSummary) return null;
  const icon = (
    <Icon
      name={isSummary && kind === 'skill' ? icons.team : icons[kind]}
      size={isSummary ? 18 : 13}
      color={grey[800]}
      style={styles.icon}
    />
  );
  return (
    <Chip
      startIcon={entity?.member ? <MemberAvatar member={entity.member} size={24} /> : icon}
      onPressDelete={() => onRemove(entry)}
    >
      {entity ? entity.name : `${ids.length} ${t(`tsl.${kind}_plural`)}`}
    </Chip>
  );
}

const styles = StyleSheet.create({
  field: { padding: 12, paddingBottom: 4 },
  // The error goes with the first choice, and the list below would move under the thumb.
  message: { minHeight: 20 * textScale },
  box: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    gap: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: grey[300],
    backgroundColor: theme.colors.white,
  },
  focusedBox: { borderColor: primary[400] },
  entries: { minHeight: 36, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 3 },
  icon: { marginLeft: 3 },
  input: {
    ...inputStyle,
    flexGrow: 1,
    flexBasis: 80,
    // A browser's input would take a line of its own, and the list below would move with the first choice.
    minWidth: 0,
    minHeight: 34,
    padding: 0,
  },
});
