import { ScrollView } from 'react-native';
import { RefreshRow } from './RefreshRow';
import type { RefreshScrollViewProps } from './RefreshScrollView';

export const RefreshScrollView = ({ onRefresh, children, ...scroll }: RefreshScrollViewProps) => (
  <ScrollView {...scroll}>
    <RefreshRow isHidden={false} onRefresh={onRefresh} />
    {children}
  </ScrollView>
);
