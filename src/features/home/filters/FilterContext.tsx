import { createContext, type Dispatch, type PropsWithChildren, use, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Button } from '@/ui/Button';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { theme } from '@/ui/theme';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { BrokenFiltersSnackbar } from './BrokenFiltersSnackbar';
import {
  EMPTY_FILTER_STATE,
  type FilterAction,
  filterReducer,
  type FilterState,
  readFilters,
  writeFilters,
} from './filterState';

type Value = { state: FilterState; dispatch: Dispatch<FilterAction> };

const FilterContext = createContext<Value>({
  state: EMPTY_FILTER_STATE,
  dispatch: () => undefined,
});

export const useFilterContext = () => use(FilterContext);

/** Holds what is being selected until it is applied; closing forgets it. */
export function FilterContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const globalFilters = useWorkspaceContext((workspace) => workspace.globalFilters);
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  const saveNow = useWorkspaceContext((workspace) => workspace.saveNow);
  const [state, dispatch] = useReducer(filterReducer, globalFilters, readFilters);

  const store = (filters: FilterState) => {
    updateWorkspace({ globalFilters: writeFilters(filters) });
    saveNow();
  };
  const apply = () => {
    store(state);
    close();
  };
  const reset = () => {
    dispatch({ type: 'RESET' });
    store(EMPTY_FILTER_STATE);
  };
  return (
    <FilterContext value={{ state, dispatch }}>
      <HeaderCheck label={t('shared:actions.apply')} onPress={apply} />
      <View style={styles.content}>
        {children}
        {state.hasBrokenFilters && (
          <BrokenFiltersSnackbar label={t('filters:broken')} onPress={reset} />
        )}
      </View>
      <SafeAreaView edges={['bottom']} style={styles.bar}>
        <Button variant="text" color="primary" onPress={reset}>
          {t('filters:resetFilters')}
        </Button>
      </SafeAreaView>
    </FilterContext>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  bar: {
    paddingVertical: 4,
    borderTopWidth: 1,
    borderColor: theme.colors.grey[200],
    backgroundColor: theme.colors.white,
  },
});
