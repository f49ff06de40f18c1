import type { Read } from '@/http/useRead';
import type { Editing } from '@/ui/overlay/EditDialog';
import { TickSheet } from '@/ui/selection/TickSheet';
import { changeIds } from './changeIds';

interface Props<Item> extends Editing<string[]> {
  title: string;
  items: readonly Item[];
  label: (item: Item) => string;
  /** Where the items come from. */
  read: Pick<Read<unknown>, 'data' | 'error' | 'refresh'>;
}

/** Changes which records of the company belong to the member. */
export function MemberRecordsSheet<Item extends { _id: string }>({
  visible,
  title,
  items,
  label,
  read,
  initialValue,
  isBusy,
  onEditValue,
  onDismiss,
}: Props<Item>) {
  const ids = initialValue ?? [];
  return (
    <TickSheet
      {...{ visible, title, read, onDismiss }}
      options={items}
      label={label}
      searchable
      isSame={(a, b) => a._id === b._id}
      // By their ids: an older list, which the sheet opens with, may be without what is new.
      selected={ids.map((_id) => ({ _id }) as Item)}
      isSaving={isBusy}
      valueChanged={(ticked) => void onEditValue(changeIds(ids, items, ticked))}
    />
  );
}
