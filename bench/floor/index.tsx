import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { TextInput } from 'react-native';

const Stack = createNativeStackNavigator();
const queryClient = new QueryClient();

function Home() {
  const { data } = useQuery({ queryKey: ['label'], queryFn: () => Promise.resolve('Name') });
  return <TextInput placeholder={data} />;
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
