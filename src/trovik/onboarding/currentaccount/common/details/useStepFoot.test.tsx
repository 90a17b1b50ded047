import {screen} from '@testing-library/react-native';
import {afterEkyc} from '~sandbox/roots/caStages';
import {INDIVIDUAL, inEdit} from '~sandbox/roots/scenes/currentAccountDetails';
import {choose, expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {callsOf} from '~sandbox/testing/hostCalls';
import {press, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const REFUSAL = 'Not like this.';

async function fillProfile() {
  await type("Father's name", 'Mohan Sharma');
  await choose('Education qualification', 'Graduate');
  await choose('Marital status', 'Married');
  await tickAll();
}

test.each([
  ['BasicDetails', '/secured/customers', afterEkyc(INDIVIDUAL), fillProfile],
  ['EditBasicDetails', '/secured/customers', inEdit],
  ['EditCorrAddressDetails', '/corr-address', inEdit],
  ['EditBusinessDeatils', '/business-profile', inEdit],
] as const)(
  '%s: a refusal stays until the next request, and is not announced again while that runs',
  async (...[step, path, stage, fill]) => {
    await openDetailStep(step, stage, {[`POST ${path}`]: {...refusal('1', undefined, REFUSAL), delay: 100}});
    await fill?.();
    await proceed();
    const consent = screen.getAllByRole('checkbox')[0].props.accessibilityLabel;
    await press(consent);
    await proceed();
    expectTexts(REFUSAL);

    await press(consent);
    const told = callsOf('device.announce').length;
    await press('Proceed');
    expect(screen.queryAllByText(REFUSAL)).toHaveLength(0);
    expect(callsOf('device.announce').slice(told)).toEqual([]);
  },
);
