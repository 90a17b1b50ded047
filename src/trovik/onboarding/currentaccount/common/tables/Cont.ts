import {contentKeys} from './contentKeys';
import {displayTexts} from './displayTexts';
import {values} from './values';

/** The texts, keys and limits of the opening. Names that differ by a letter's case mean different things. */
export const Cont = {...values, ...contentKeys, ...displayTexts} as const;
