import { FiltersModalRoute } from '@/routes/home';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { FiltersTabsScreen } from './FiltersTabsScreen';

export default createModalNavigator(FiltersModalRoute.Initial, FiltersTabsScreen, 'filters:title');
