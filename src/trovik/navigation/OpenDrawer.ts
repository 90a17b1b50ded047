import {createContext} from 'react';

export const OpenDrawer = createContext(() => {});
