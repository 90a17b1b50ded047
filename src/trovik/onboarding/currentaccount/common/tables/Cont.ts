import {contentKeys} from './contentKeys';
import {displayTexts} from './displayTexts';
import {values} from './values';

/** Texts, keys and limits of the opening. Some names differ only in letter case, and mean different things. */
export const Cont = {...values, ...contentKeys, ...displayTexts} as const;
