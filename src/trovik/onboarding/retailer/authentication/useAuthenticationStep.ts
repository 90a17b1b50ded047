import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {
  type AuthenticationRules,
  useAuthentication,
} from '@/trovik/onboarding/common/authentication/useAuthentication';
import {
  type FixedDeclaration,
  useFixedDeclarations,
} from '@/trovik/onboarding/common/authentication/useFixedDeclarations';
import {checkfaceAuthAppInstallation} from '@/trovik/onboarding/common/capture/faceCapture';
import {awaitState, checkState, type Wait} from '../awaitState';
import {waits} from '../waits';
import {agentBoxes, agentConsents, retailerDeclarations} from './authenticationDeclarations';
import {
  authenticateAgent,
  authenticateRetailer,
  saveAgentConsents,
  saveRetailerConsents,
} from './authenticationRequests';

interface Step extends Pick<AuthenticationRules, 'reader' | 'consentFlag' | 'saveConsents' | 'authenticate'> {
  boxes: FixedDeclaration[];
  wait: Wait;
  next: 'AjentAuthentication' | 'OnBoardingSuccess';
}

function useAuthenticationStep({boxes, wait, next, ...rules}: Step) {
  const declarations = useFixedDeclarations(boxes);
  const authentication = useAuthentication({
    ...rules,
    face: {offerApp: checkfaceAuthAppInstallation, savesConsents: false},
    isDeclared: declarations.passes,
    complete: async (stay, asksOnce) => (await (asksOnce ? checkState : awaitState)(wait, stay)).end,
    onDone: () => openRoute(next, {fromScreen: next}),
  });

  /** A tick in the box that agrees with all hides the reader's message, until the reader reports something new. */
  function toggle(row: FixedDeclaration) {
    if (row.agreesWithAll) authentication.showDeviceMessage(declarations.isTicked(row));
    declarations.toggle(row);
  }

  return {authentication, declarations: {...declarations, toggle}};
}

export function useRetailerAuthentication() {
  const {boxes, consents} = retailerDeclarations(useAppState('retChargeAmount'));
  return useAuthenticationStep({
    boxes,
    reader: 'NewRETBioMetric',
    consentFlag: 'as reported',
    saveConsents: stay => saveRetailerConsents(consents, stay),
    authenticate: authenticateRetailer,
    wait: waits.retailerAuthentication,
    next: 'AjentAuthentication',
  });
}

export function useAgentAuthentication() {
  return useAuthenticationStep({
    boxes: agentBoxes,
    reader: 'NewAgentBioMetric',
    consentFlag: 'once saved',
    saveConsents: stay => saveAgentConsents(agentConsents, stay),
    authenticate: authenticateAgent,
    wait: waits.agentAuthentication,
    next: 'OnBoardingSuccess',
  });
}
