import { LongList } from '../list/LongList';
import { SelectAllRow } from './SelectAllRow';
import { statusOf, toggleId } from './selectedIds';
import type { TSLEntity } from './tslEntities';
import { TSLRow } from './TSLRow';

interface Props {
  entities: readonly TSLEntity[];
  selectedIds: readonly string[];
  onChange: (ids: string[]) => void;
  selectAllLabel: string;
}

/** Everything of one kind, under a box for all of it. */
export function TSLEntityList({ entities, selectedIds, onChange, selectAllLabel }: Props) {
  if (!entities.length) return null;
  const selected = new Set(selectedIds);
  const hasAll = selectedIds.length === entities.length;
  return (
    <>
      <SelectAllRow
        label={selectAllLabel}
        selectionStatus={statusOf(selectedIds.length, entities.length)}
        onSelectAll={() => onChange(hasAll ? [] : entities.map(({ _id }) => _id))}
      />
      <LongList
        data={entities}
        keyOf={({ _id }) => _id}
        renderRow={(item) => (
          <TSLRow
            entity={item}
            isSelected={selected.has(item._id)}
            onSelect={({ _id }) => onChange(toggleId(selectedIds, _id))}
          />
        )}
      />
    </>
  );
}
