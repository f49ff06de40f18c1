import type { Location } from '@/model/organisation/Location';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Skill } from '@/model/organisation/Skill';
import type { Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import { NamesTab } from './NamesTab';

interface Props<Item> {
  onPress: (item: Item) => void;
}

const nameOfLocation = (location: Location) => location.getName();

export const TeamsTab = ({ onPress }: Props<Team>) => (
  <NamesTab read={useTeams()} nameOf={useNameOf()} lines={1} onPress={onPress} />
);

export const PositionsTab = ({ onPress }: Props<Skill>) => (
  <NamesTab read={useSkills()} nameOf={useNameOf()} onPress={onPress} />
);

export const LocationsTab = ({ onPress }: Props<Location>) => (
  <NamesTab read={useLocations()} nameOf={nameOfLocation} lines={2} onPress={onPress} />
);
