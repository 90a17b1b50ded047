// The bank directory's client. It shows no popup after a failure, not even when the session has expired: the next save
// does that.
import {read} from '@/device/storage';
import type {BankDirectory} from '@/shared/ifsc/bankDirectory';
import {mergeHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {exchange} from '@/trovik/core/requests/exchange';
import {getFlowToken} from '@/trovik/core/session';
import {OnboardingEndpoints} from '@/trovik/onboarding/common/service/OnboardingEndpoints';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

const TIME_LIMIT = 120_000;

export const bankDetailsHttpClient: BankDirectory = {
  async get(path) {
    const exchanged = await exchange(async () => ({
      method: 'GET',
      url: OnboardingEndpoints.getBank.api() + path,
      headers: mergeHeaders({
        'x-access-token': getFlowToken(),
        contentId: generateNumber(5, true),
        channel: OnboardingConst.ANDROID,
        appType: OnboardingConst.CA_BIOMETRIC,
        feSessionId: (await read('sessionId')) ?? undefined,
      }),
      limit: TIME_LIMIT,
      keepsAddress: true,
    }));
    return exchanged.end === 'answered' ? exchanged.reply : undefined;
  },
};
