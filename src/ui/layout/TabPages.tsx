import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabBar } from './TabBar';

type Page<Name> = {
  name: Name;
  title: string;
  count?: number;
  /** One that leads on to another tab is told how. */
  content: ReactElement | ((open: (name: Name) => void) => ReactElement);
};

interface Props<Name extends string> {
  tabs: readonly [Page<Name>, ...Page<Name>[]];
  /** A tab comes to the front. */
  onOpen?: (name: Name) => void;
}

/** Tabs with what they open. Each is drawn when it is first opened, and then keeps what was done in it. */
export function TabPages<Name extends string>({ tabs, onOpen }: Props<Name>) {
  const [current, setCurrent] = useState(tabs[0].name);
  const [opened, setOpened] = useState([current]);
  const open = (name: Name) => {
    setCurrent(name);
    onOpen?.(name);
    if (!opened.includes(name)) setOpened([...opened, name]);
  };
  return (
    <>
      <TabBar current={current} onPress={open} tabs={tabs} />
      {tabs
        .filter(({ name }) => opened.includes(name))
        .map(({ name, content }) => (
          <View key={name} style={name === current ? styles.page : styles.hidden}>
            {typeof content === 'function' ? content(open) : content}
          </View>
        ))}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
