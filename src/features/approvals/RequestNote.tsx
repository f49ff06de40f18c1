import type { ComponentProps } from 'react';
import { NoteItem } from '@/ui/layout/NoteItem';
import { theme } from '@/ui/theme';

interface Props extends Pick<ComponentProps<typeof NoteItem>, 'title' | 'note'> {
  isRefusal?: boolean;
}

/** What somebody wrote to a request, or why it was refused, as long as it may be. */
export const RequestNote = ({ note, title, isRefusal = false }: Props) =>
  note ? (
    <NoteItem
      fullWidth
      numberOfLines={0}
      title={title}
      note={note}
      iconName={isRefusal ? 'material-community/cancel' : 'material-community/message-text'}
      iconColor={isRefusal ? theme.colors.highlight.high : undefined}
    />
  ) : null;
