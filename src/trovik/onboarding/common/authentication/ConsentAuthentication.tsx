import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {ConsentList} from '../consents/ConsentList';
import {isNotAccepted} from '../consents/consents';
import {type ConsentRules, useConsents} from '../consents/useConsents';
import {AuthenticationScreen} from './AuthenticationScreen';
import {type AuthenticationRules, useAuthentication} from './useAuthentication';

interface Props
  extends Pick<ConsentRules, 'read' | 'write'>,
    Pick<AuthenticationRules, 'authenticate' | 'complete' | 'onDone'> {
  /** The code of the consent group. */
  group: string;
  /** Whether the row "Agree with all the above" answers all other rows of the group. */
  agreesWithAll?: boolean;
}

/** An authentication by fingerprint, with declarations that the server supplies. */
export function ConsentAuthentication({group, agreesWithAll, read, write, ...steps}: Props) {
  const consents = useConsents({
    read,
    write,
    groups: [group],
    numberedKinds: ['checkbox'],
    answersAll: agreesWithAll ? OnboardingConst.AGREE_WITH_ALL_THE_ABOVE : undefined,
    checks: [[isNotAccepted, OnboardingConst.CHECK_DECLARATION_FIRST]],
  });
  const authentication = useAuthentication({
    ...steps,
    reader: 'NewRETBioMetric',
    consentFlag: 'always',
    isDeclared: consents.passes,
    saveConsents: consents.save,
  });
  useOnFirstShow(() => underLoader(consents.load));

  return (
    <AuthenticationScreen authentication={authentication}>
      <ConsentList consents={consents} group={group} />
    </AuthenticationScreen>
  );
}
