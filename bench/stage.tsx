// What a scene can do. This file and the scenes run beside the bundle: what they import is the running app's own.
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ReactElement} from 'react';
import {AppRegistry} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {store} from '@/trovik/core/state/store';
import {bank} from '~sandbox/android/bank';
import type {Phone, Step} from '~sandbox/android/phone';
import {SETTLING, type Visit, visit} from '~sandbox/android/visit';
import type {Replies} from '~sandbox/bank/reply';

export interface Findings {
  steps: Step[];
  counts: Record<string, number>;
}

function newStage(phone: Phone, findings: Findings) {
  const settle = () => phone.wait(SETTLING);
  return {
    ...phone,
    settle,

    /** Replies that go before the bank's usual ones from now on. */
    reply(replies: Replies) {
      bank.replies = replies;
    },

    /** Opens a route with its sample scene, and lets it settle. One of the other root needs a `way`. */
    open: (route: string, own?: Visit) => visit(phone, route, own),

    /** Draws something as the only screen of a stack, to compare with, and lets it settle. */
    async draw(element: ReactElement) {
      const Stack = createNativeStackNavigator();
      AppRegistry.registerComponent('alone', () => () => (
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <Provider store={store}>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Alone">{() => element}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </Provider>
        </SafeAreaProvider>
      ));
      phone.start('alone');
      await settle();
    },

    /** The step that counts. A short one is better done several times; it is told which time it is, from 1. */
    async measure(step: (turn: number) => unknown, times = 1) {
      // The garbage of getting there is no cost of the step.
      gc?.();
      for (let turn = 1; turn <= times; turn++) findings.steps.push(await phone.measure(() => step(turn)));
    },

    /** Reports under a name how often a text is drawn: the rows that a list has mounted, for instance. */
    count(name: string, text: string) {
      findings.counts[name] = phone.text().split(text).length - 1;
    },
  };
}

export type Stage = ReturnType<typeof newStage>;
