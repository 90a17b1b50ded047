import {useTitle} from '@/shared/hooks/useTitle';
import {RouteConst} from '../constants/RouteConst';
import {Mpin} from '../passcode/Mpin';
import {Statements} from './Statements';
import {useAccess} from './useAccess';

export function TransactionHistory() {
  const {access, handleClick} = useAccess();
  useTitle(access ? RouteConst.Transaction_History : RouteConst.VerifyPasscode);
  return access ? <Statements access={access} /> : <Mpin handleClick={handleClick} />;
}
