// What the simulated host and phone answer, and what they were asked.

type Answer = unknown | ((...args: never[]) => unknown);

const answers = new Map<string, Answer>();

/** Everything that was asked so far, oldest first. */
export const calls: {name: string; args: unknown[]}[] = [];

/** Sets what an operation answers from now on: a value, or a function of the arguments, which may throw a failure. */
export const answer = (name: string, value: Answer): void => void answers.set(name, value);

/** Lets an operation never answer. */
export const silence = (name: string): void => answer(name, () => new Promise(() => undefined));

/** What an operation was told to answer, if anything. */
export const answerOf = (name: string): Answer => answers.get(name);

/** Goes back to the usual answer of one operation. Without a name it does so for all, and empties `calls`. */
export function forget(name?: string): void {
  if (name) {
    answers.delete(name);
    return;
  }
  answers.clear();
  calls.length = 0;
}

/** Positions of secret arguments, which `calls` doesn't keep. A test that needs one can read it in an answer. */
const secrets: Record<string, number[]> = {
  'kestrova.gcmEncrypt': [0],
  'kestrova.setEncryptionKey': [0],
  'SimBinding.getRegisterSimToken': [0],
  'NewBioMetric.getNewBioMetricDetectDevice': [0, 3],
  'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession': [1],
  'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA': [0, 3],
  'NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA': [1],
  'sha512lib.sha512': [0],
  'RNVTMUtilityBridgeRetailer.setToken': [0],
};

/** Secret members of the records that bill payment gives to its hosts. `calls` doesn't keep them either. */
const secretMember = /^(pan|customerAuthValue|otpCode)$|token$/i;

function withoutSecrets(name: string, arg: unknown, position: number) {
  if (secrets[name]?.includes(position)) return '(secret)';
  if (!/^RN(Network|VTM)/.test(name) || typeof arg !== 'object' || !arg) return arg;
  return Object.fromEntries(
    Object.entries(arg).map(([member, value]) => [member, secretMember.test(member) ? '(secret)' : value]),
  );
}

export function respond(name: string, args: unknown[], usual?: Answer): unknown {
  calls.push({name, args: args.map((arg, position) => withoutSecrets(name, arg, position))});
  const given = answers.has(name) ? answers.get(name) : usual;
  return typeof given === 'function' ? given(...args) : given;
}
