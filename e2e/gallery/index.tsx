import { registerRootComponent } from 'expo';
import { QueryClientProvider } from '@tanstack/react-query';
import { type ComponentType, lazy, Suspense } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { queryClient } from '@/http/queryClient';
import { loadOtherTexts } from '@/i18n/i18n';
import { startUp } from '@/startup/startUp';
import { Button } from '@/ui/Button';

const pages: Record<string, () => Promise<ComponentType>> = {
  kit: async () => (await import('./KitPage')).KitPage,
  forms: async () => (await import('./FormsPage')).FormsPage,
  dialogs: async () => (await import('./DialogsPage')).DialogsPage,
  sheets: async () => (await import('./SheetsPage')).SheetsPage,
  display: async () => (await import('./DisplayPage')).DisplayPage,
  headers: async () => (await import('./HeadersPage')).HeadersPage,
  pickers: async () => (await import('./PickersPage')).PickersPage,
  upload: async () => (await import('./UploadPage')).UploadPage,
  selector: async () => (await import('./SelectorPage')).SelectorPage,
  cards: async () => (await import('./CardsPage')).CardsPage,
  'card-list': async () => (await import('./CardsPage')).CardListPage,
  talk: async () => (await import('./TalkPage')).TalkPage,
  rooms: async () => (await import('./TalkPage')).RoomsPage,
  empty: async () => (await import('./DisplayPage')).EmptyStatesPage,
};

const Page = lazy(async () => {
  await startUp();
  await loadOtherTexts();
  const page = pages[window.location.hash.slice(1)];
  return { default: page ? await page() : Contents };
});

const Contents = () => (
  <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
    {Object.keys(pages).map((name) => (
      <Button
        key={name}
        onPress={() => {
          window.location.hash = name;
          window.location.reload();
        }}
      >
        {name}
      </Button>
    ))}
  </ScrollView>
);

/** What no screen shows yet, in all its states: `node scripts/build.mjs gallery`. */
registerRootComponent(() => (
  <QueryClientProvider client={queryClient}>
    <SafeAreaProvider>
      <Suspense fallback={null}>
        <Page />
      </Suspense>
    </SafeAreaProvider>
  </QueryClientProvider>
));
