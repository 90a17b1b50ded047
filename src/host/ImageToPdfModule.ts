import {NativeModules} from 'react-native';
import {askHost} from './askHost';

/** Joins pictures, in this order, into a PDF and returns its path. `name` has no extension. No failure is reported. */
export const convertPicturesToPdf = (paths: readonly string[], name: string) =>
  askHost<string | undefined>(answer =>
    NativeModules.ImageToPdfModule.convertPicturesToPdf(JSON.stringify(paths), name, answer),
  );
