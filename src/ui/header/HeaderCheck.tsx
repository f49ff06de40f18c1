import type { ComponentProps } from 'react';
import { theme } from '../theme';
import { LoadingIconButton } from './LoadingIconButton';
import { NavigationOptions } from './NavigationOptions';

type Props = Pick<
  ComponentProps<typeof LoadingIconButton>,
  'label' | 'loading' | 'disabled' | 'onPress'
>;

/** The check in the bar above the screen that it stands in: it saves, sends or confirms what is there. */
export const HeaderCheck = (button: Props) => (
  <NavigationOptions
    navigationOptions={{
      headerRight: () => (
        <LoadingIconButton {...button} icon="material-community/check" color={theme.colors.white} />
      ),
    }}
  />
);
