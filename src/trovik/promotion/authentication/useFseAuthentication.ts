import {useEffect, useState} from 'react';
import {track} from '@/shared/track';
import {useAuthentication} from '@/trovik/onboarding/common/authentication/useAuthentication';
import {useFixedDeclarations} from '@/trovik/onboarding/common/authentication/useFixedDeclarations';
import {verifyfaceAuthAppInstallation} from '@/trovik/onboarding/common/capture/faceCapture';
import {EventConst} from '@/trovik/texts/EventConst';
import {enterRegistration} from '../application';
import {authenticate, newCommonPart, saveConsentData} from './authenticationRequests';
import {createCompletion} from './createCompletion';
import {fseDeclarations} from './fseDeclarations';

const tapEvents = {
  BIOMETRIC_AUTHENTICATION: EventConst.CLICK_FSE_BIOMETRIC_ICON,
  FACE_AUTHENTICATION: EventConst.CLICK_FSE_FACEAUTH_ICON,
};

export function useFseAuthentication() {
  const declarations = useFixedDeclarations(fseDeclarations);
  const [common] = useState(newCommonPart);
  const [completion] = useState(createCompletion);
  useEffect(() => completion.endRetries, [completion]);

  const authentication = useAuthentication({
    reader: 'NewAgentBioMetric',
    consentFlag: 'once saved',
    face: {offerApp: verifyfaceAuthAppInstallation, savesConsents: true},
    locksFinger: true,
    onTap: by => track(tapEvents[by]),
    isDeclared() {
      const isComplete = declarations.passes();
      if (!isComplete) track(EventConst.VIEW_FSE_CONSENT_DECLERATION_ERROR);
      return isComplete;
    },
    saveConsents(stay) {
      enterRegistration();
      return saveConsentData(common, stay);
    },
    authenticate: capture => authenticate(capture, common),
    // The authentication is accepted even if the completion fails: "Retry" then continues it, without a new capture.
    complete: () => completion.start().then(() => 'accepted' as const),
  });

  return {declarations, authentication};
}
