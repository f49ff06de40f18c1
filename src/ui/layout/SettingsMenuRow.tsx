import { ValueRow } from './ValueRow';

interface Props {
  icon: string;
  title: string;
  onPress: () => void;
}

/** A row of a menu, which leads to a screen. */
export const SettingsMenuRow = (row: Props) => <ValueRow {...row} size={17} />;
