/*
 * Holds the steps by which an agent opens a current account for a customer, for walks to put
 * together. They run in the order of the functions: number, documents, the individual's details,
 * declarations, authentication. The verification code and the nomination lie between them and are
 * left to the walk. Each step starts where the one before it ends, and from the individual's
 * details on agentOn supplies presses that reach the step in front.
 */
import {APPLICANTS} from '~sandbox/bank/numbers';
import {type Phone, tap} from '../phone';
import type {Customer} from './customer';

export const applicant: Customer = {
  mobileNo: APPLICANTS.individual,
  pan: 'ABCPS1234K',
  aadhaar: '234567890124',
};

const tickFirst = (page: Phone['page']) => page.getByRole('checkbox').first().check();

/** Goes from the home to the entry of the verification code. */
export async function askForCode(phone: Phone, mobileNo: string) {
  await phone.pressEach('Current Account', 'Open Current Account');
  // The condition is a string, evaluated in the page, where `host` lives. The number is entered
  // only after the app has asked the host for its keys.
  await phone.page.waitForFunction(
    "host.calls.some(({name}) => name === 'CurrAccModule.getCurrentAccountKeys')",
  );
  await enterNumber(phone, mobileNo);
}

/**
 * Needs just the open form, so a walk can enter a second applicant without passing through the
 * home again.
 */
export async function enterNumber({page, press, see, type}: Phone, mobileNo: string) {
  await type('Enter Applicant Mobile Number', mobileNo);
  await tickFirst(page);
  await press('Get Verification Code');
  await see('Is this mobile number registered');
}

export async function enterDocuments({page, press, type}: Phone, {pan, aadhaar}: Customer) {
  await type('Enter Applicant PAN Number', pan);
  await type('Enter Applicant Aadhaar/VID Number', aadhaar);
  await tickFirst(page);
  await press('Proceed');
}

/** Earlier steps stay in the page beneath the one in front. So of several controls with one name the last is meant. */
export function agentOn({page, control, type, see, shoot}: Phone) {
  // The helpers below press through this function and not through the phone's own, so they too
  // reach the step in front.
  const press = (name: string) => tap(control(name).last());
  async function choose(answers: Record<string, string>) {
    // flat() turns {'Marital status': 'Married'} into two presses, first 'Marital status' and then
    // 'Married'. The order of the keys is therefore the order of the presses.
    for (const name of Object.entries(answers).flat()) await press(name);
  }
  async function proceed() {
    // Includes the boxes of earlier steps; check() leaves a ticked box as it is.
    for (const box of await page.getByRole('checkbox').all()) await box.check();
    await press('Proceed');
  }
  async function sendPhotos(button: string) {
    for (const name of ['Front Shop', 'Inside Shop', button]) await press(name);
  }
  async function pickDate(field: string, day: string) {
    await press(field);
    // Without `exact` the label would also match longer ones that contain the word, such as 'Date
    // of birth'.
    await page.getByLabel('Date', {exact: true}).fill(day);
    await press('OK');
  }
  async function fillBusiness() {
    await choose({
      'Annual turnover': '5 to 25 Lakh',
      'Annual income': '1 to 5 Lakh',
      'Net worth': 'Up to 10 Lakh',
      Occupation: 'business',
      'Source of funds': 'savings',
      'Transaction type': 'digital',
      'Expected credits and debits in account': 'Up to 1 Lakh a month',
      'Office ownership': 'rented',
    });
    await type('Number of years in business', '6');
  }
  async function review(section: string, ...texts: string[]) {
    await press(section);
    for (const text of texts) await see(text);
  }
  const edit = () => page.getByRole('link', {name: /^Edit/}).click();
  return {page, type, see, shoot, press, choose, proceed, sendPhotos, pickDate, fillBusiness, review, edit};
}

export const PROFILE = {'Education qualification': 'Graduate', 'Marital status': 'Married'};

/** Fills in the steps from the profile up to the nominee. */
export async function enterIndividual(phone: Phone) {
  const {type, see, shoot, press, choose, proceed, ...agent} = agentOn(phone);
  await type("Father's name", 'Mohan Sharma');
  await choose(PROFILE);
  await proceed();
  await see('I want the account in my own name.');
  await proceed();

  await type('Shop Address', 'Shop 9, Gole Market');
  await type('Landmark', 'Opposite the bus stand');
  await agent.sendPhotos('Upload');
  await see('Uploaded');
  await shoot('current account photos');
  await proceed();

  await choose({'Nature of business': 'jeweller'});
  await type('Business Firm / Shop Name', 'Sharma Gold');
  await agent.fillBusiness();
  await proceed();
  await shoot('current account risky business');
  // Confirms the screen about the risky business. The plain press is enough, as no boxes are to be
  // ticked here.
  await press('Proceed');
}

/** Sets the browser's clock forward step by step, until the text is there. */
export async function waitOut({page, skip}: Phone, text: string) {
  // isVisible() answers at once, so each turn looks and then skips five seconds: a text due after
  // 12 seconds takes three skips. The loop has no limit but the test's own timeout.
  while (!(await page.getByText(text).isVisible())) await skip(5000);
}

export async function declare({page, press, see}: Phone) {
  await press('Documents Details');
  // The end of the number 234567890124, so this step suits only a customer whose number ends in
  // 0124, as that of `applicant` does.
  await see('********0124');
  await press('Proceed');
  await see('Enable Aadhaar payments');
  // Presses the box itself: in the middle of the row there may be a link.
  for (const box of await page.getByRole('checkbox').all()) await box.check({position: {x: 10, y: 18}});
  // The button of an earlier step may still be in the page, so the last one is clicked.
  await page.getByRole('button', {name: 'Proceed'}).last().click();
}

export async function authenticate(phone: Phone) {
  // The consent comes before the fingerprint. After that the request is in progress until the
  // clock has been moved far enough.
  await phone.control('I consent to an Aadhaar authentication to open this account.').check();
  await phone.press('Fingerprint');
  await phone.see('Your account creation request is in progress!');
  await waitOut(phone, 'Congratulations!');
}
