import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { MemberAvatar } from '@/ui/people/MemberAvatar';

type ChoiceProps<Person> = ComponentProps<typeof ChoiceTile<Person>>;

interface Props<Person> extends Pick<
  ChoiceProps<Person>,
  'title' | 'sheetTitle' | 'options' | 'read' | 'onChoose'
> {
  person: SimplifiedMember | undefined;
}

/** Somebody a leave is about, and the people who may take that place. */
export const PersonTile = <Person extends SimplifiedMember>({ person, ...tile }: Props<Person>) => (
  <PersonRow person={person}>
    <ChoiceTile
      {...tile}
      hasArrow
      searchable
      label={person?.fullName}
      describe={({ fullName }) => fullName}
      picture={(option) => <MemberAvatar member={option} size={40} />}
      isMarked={({ _id }) => _id === person?._id}
    />
  </PersonRow>
);

interface RowProps {
  person: SimplifiedMember | undefined;
  children: ReactNode;
}

export const PersonRow = ({ person, children }: RowProps) => (
  <View style={styles.row}>
    <MemberAvatar member={person} size={40} />
    <View style={styles.field}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
});
