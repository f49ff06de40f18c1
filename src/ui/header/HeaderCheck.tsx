import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { ClosedByButtons } from './ClosedByButtons';
import { HeaderShield } from './HeaderShield';
import { LoadingIconButton } from './LoadingIconButton';
import { NavigationOptions } from './NavigationOptions';

type Props = Pick<
  ComponentProps<typeof LoadingIconButton>,
  'label' | 'loading' | 'disabled' | 'onPress'
> & {
  /** Another button before it. */
  before?: ReactNode;
};

/** The check in the bar above the screen that it stands in: it saves, sends or confirms what is there. */
export const HeaderCheck = ({ before, ...button }: Props) => (
  <>
    <ClosedByButtons />
    <NavigationOptions
      navigationOptions={{
        headerRight: () => (
          <View style={styles.buttons}>
            {before}
            <LoadingIconButton
              {...button}
              icon="material-community/check"
              color={theme.colors.white}
            />
            <HeaderShield />
          </View>
        ),
      }}
    />
  </>
);

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
