// Messages read aloud.
import {DeviceEventEmitter} from 'react-native';
import {soon} from '../soon';

export const speech = {
  'TextToSpeech.initTTS': undefined,
  'TextToSpeech.translateText': (_language: string, _state: string, text: string) => {
    // An empty text sets no timer, so no event follows.
    if (!text) return;
    // This one uses soon's default of 300 ms, so onStop comes well before onDone at 3000 ms.
    soon(() => DeviceEventEmitter.emit('tts-event', 'onStop'));
    soon(() => DeviceEventEmitter.emit('tts-event', 'onDone'), 3000);
  },
  'TextToSpeech.stopSpeak': undefined,
};
