// What a scene can do. The bundle doesn't contain this file and the scenes, but what they import of the app is the
// running app's own.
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

export function newStage(phone: Phone, findings: Findings) {
  const settle = () => phone.wait(SETTLING);
  return {
    ...phone,
    settle,

    /** From now on the bank gives these replies in place of its usual ones. */
    reply(replies: Replies) {
      bank.replies = replies;
    },

    /** Opens a route with its sample scene, and lets it settle. A route of the other root needs a `way`. */
    open: (route: string, own?: Visit) => visit(phone, route, own),

    /** Renders an element as the only screen of a stack, for a comparison, and lets it settle. */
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

    /** Measures a step. A short one is better repeated a few `times`. It is given the number of the turn, from 1. */
    async measure(step: (turn: number) => unknown, times = 1) {
      // Removes the garbage of what was done before, so that the step doesn't pay for it.
      gc?.();
      for (let turn = 1; turn <= times; turn++) findings.steps.push(await phone.measure(() => step(turn)));
    },

    /** Reports under a name how often a text is rendered: the rows that a list has mounted, for instance. */
    count(name: string, text: string) {
      findings.counts[name] = phone.text().split(text).length - 1;
    },
  };
}

export type Stage = ReturnType<typeof newStage>;
