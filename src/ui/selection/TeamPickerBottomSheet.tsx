import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '@/model/collections/sortByText';
import type { Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import { type PickerProps, PickerSheet } from './PickerSheet';

interface Props extends PickerProps<Team> {
  teams: readonly Team[];
}

export function TeamPickerBottomSheet({ teams, selected = [], ...picker }: Props) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  // Ticks wait for the next time, until the choice itself changes.
  const chosen = selected.map(({ _id }) => _id).join();
  const [waiting, setWaiting] = useState({ chosen, ticks: selected });
  return (
    <PickerSheet
      {...picker}
      title={t('tsl.team_plural')}
      options={sortByText(teams, nameOf, i18n.language)}
      label={nameOf}
      selected={waiting.chosen === chosen ? waiting.ticks : selected}
      onTick={(ticks) => setWaiting({ chosen, ticks })}
    />
  );
}
