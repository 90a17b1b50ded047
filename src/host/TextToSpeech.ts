import {NativeModules} from 'react-native';
import {ignored} from './askHost';
import {onHostEvent} from './events';

/** Prepares speech in the language of an Indian state. */
export const initTTS = (state: string): void => NativeModules.TextToSpeech.initTTS(state, ignored);

/** Translates a text into the language of an Indian state and reads it aloud. */
export const translateText = (sourceLanguage: string, state: string, text: string): void =>
  NativeModules.TextToSpeech.translateText(sourceLanguage, state, text, ignored);

export const stopSpeak = (): void => NativeModules.TextToSpeech.stopSpeak();

/** The listener gets "onDone", "onStop", or "00000" if the text can't be read. */
export const onSpeech = (listener: (progress: string) => void) => onHostEvent('tts-event', listener);
