import {RouteConst} from '../constants/RouteConst';
import {useTitle} from '../hooks/useTitle';
import {Mpin} from '../passcode/Mpin';
import {Statements} from './Statements';
import {useAccess} from './useAccess';

export function TransactionHistory() {
  const {access, handleClick} = useAccess();
  useTitle(access ? RouteConst.Transaction_History : RouteConst.VerifyPasscode);
  return access ? <Statements access={access} /> : <Mpin handleClick={handleClick} />;
}
