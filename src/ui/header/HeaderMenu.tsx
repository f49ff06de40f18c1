import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { MenuButton } from '../overlay/MenuButton';
import type { ActionSheetOption } from '../overlay/useActionSheet';
import { theme } from '../theme';
import { NavigationOptions } from './NavigationOptions';

interface Props {
  options: ActionSheetOption[];
  /** What was chosen is under way. */
  loading?: boolean;
}

/** What can be done with all that a screen shows, behind a button in its header; it goes with what it is about. */
export function HeaderMenu(menu: Props) {
  const navigation = useNavigation();
  useLayoutEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return (
    <NavigationOptions
      navigationOptions={{
        // Around a menu that has nothing to offer an iPhone would draw an empty button.
        headerRight: menu.options.length
          ? () => <MenuButton {...menu} color={theme.colors.white} />
          : undefined,
      }}
    />
  );
}
