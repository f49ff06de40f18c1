/*
 * Draws a single screen that puts the query client, the navigation stack, the network listener,
 * the request client and the date library to some small use. The providers wrap the stack, so Home
 * finds the query client when the navigator draws it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { addEventListener } from '@react-native-community/netinfo';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { Pressable, Text, TextInput } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
const queryClient = new QueryClient();
const client = axios.create();

function Home() {
  // The whole response is kept as data; until it arrives data is undefined and the field has no
  // placeholder.
  const { data } = useQuery({ queryKey: ['page'], queryFn: () => client.get('/') });
  // The arrow returns what addEventListener returns, its unsubscribe function, so React stops the
  // listening when Home goes away.
  useEffect(() => addEventListener(() => undefined), []);
  return (
    <SafeAreaView>
      <TextInput placeholder={data?.statusText} />
      <Pressable>
        <Text>{DateTime.now().toISODate()}</Text>
      </Pressable>
    </SafeAreaView>
  );
}

/** An app of the same libraries with next to nothing in it: what the real one is measured by. */
function Floor() {
  return (
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  );
}

registerRootComponent(Floor);
