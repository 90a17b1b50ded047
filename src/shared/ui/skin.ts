// What makes one app look different from another. There is no dark skin: the system's dark mode changes nothing.
import {createContext, use} from 'react';

export type Weight = 'regular' | 'medium' | 'semiBold' | 'bold';
export type Tone = 'text' | 'muted' | 'inverse' | 'link' | 'error' | 'success';
export type Mood = 'info' | 'success' | 'warning' | 'error';

export interface FieldLook {
  shape: 'underlined' | 'outlined';
  fill: string;
  /** Line or border at rest. */
  line: string;
  /** Line and label while the field has the focus. */
  accent: string;
  caret: string;
  size: number;
  weight: Weight;
}

export interface Skin {
  /** Font files; where one is missing, the system's font is used. */
  fonts: Partial<Record<Weight, string>>;
  colors: Record<Tone, string> & {
    page: string;
    surface: string;
    /** Behind what is chosen or set apart. */
    tint: string;
    line: string;
    dimmer: string;
    /** Behind the system's status bar and navigation bar. */
    bars: string;
  };
  moods: Record<Mood, {fill: string; line: string; ink: string}>;
  button: {
    fill: string;
    ink: string;
    disabledFill: string;
    disabledInk: string;
    radius: number;
    /** Font size of a main button's label. */
    size: number;
    /** The label of a `MyButtonPaper` is written in capitals. */
    inCapitals?: boolean;
  };
  field: FieldLook;
  /** Where a `CustomTextInput` differs from other fields. */
  textInput: {
    look?: Partial<FieldLook>;
    /** Nothing can be pasted into it, and its caret stays at the end. */
    mustBeTyped?: boolean;
  };
  /** What the user reads in place of a screen that can't be rendered. */
  failureText: string;
}

/** What the apps' skins start from. */
export const plainSkin: Skin = {
  fonts: {},
  colors: {
    text: '#292C31',
    muted: '#696B6F',
    inverse: '#FFFFFF',
    link: '#075EE8',
    error: '#ED1C24',
    success: '#12853D',
    page: '#FFFFFF',
    surface: '#FFFFFF',
    tint: '#ECEDFF',
    line: '#E3E3E3',
    dimmer: '#00000080',
    bars: '#404040',
  },
  moods: {
    info: {fill: '#ECEDFF', line: '#CDD0F5', ink: '#075EE8'},
    success: {fill: '#D1EFDC', line: '#A3DFB9', ink: '#12853D'},
    warning: {fill: '#FFEECE', line: '#DE9C00', ink: '#AD7305'},
    error: {fill: '#FFECED', line: '#FFAAAA', ink: '#ED1C24'},
  },
  button: {
    fill: '#027BFC',
    ink: '#FFFFFF',
    disabledFill: '#EFF0F4',
    disabledInk: '#696B6F',
    radius: 8,
    size: 16,
  },
  field: {
    shape: 'outlined',
    fill: 'transparent',
    line: '#707070',
    accent: '#027BFC',
    caret: '#027BFC',
    size: 16,
    weight: 'regular',
  },
  textInput: {},
  failureText: 'Something went wrong. Please try after sometime.',
};

/** `Root` gives the skin; a part of a root that looks different stands in `<SkinContext value={...}>`. */
export const SkinContext = createContext(plainSkin);

export const useSkin = () => use(SkinContext);
