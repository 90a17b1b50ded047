/*
 * Keeps the app's texts under `app.`, apart from those under `secure.`.
 */
import {keepUnder} from './keep';

export const {read, write, remove} = keepUnder('app.');
