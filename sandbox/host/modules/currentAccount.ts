// The keys of the assisted opening of a current account.
import {bodyKeys} from '../../bank/bodyKeys';

export const currentAccountKeys = {...bodyKeys, caMobilePublicKey: bodyKeys.caPublicKey};

export const currentAccount = {'CurrAccModule.getCurrentAccountKeys': currentAccountKeys};
