import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

// The least app on the same libraries: one screen with one text, through router, store and translations.
const store = configureStore({ reducer: { text: () => 'hello' } });
const i18n = createInstance();
void i18n.init({ lng: 'en', resources: { en: { translation: { hello: 'Hello' } } } });
const Stack = createNativeStackNavigator();
const Hello = () => <Text>{i18n.t(store.getState().text)}</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="hello" component={Hello} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
