/*
 * Two walks on the small phone that open at the same address, each in a page of its own. The first
 * unlocks the account, reads the statement and pays a payee, entering the passcode again on the
 * way; the second checks the passcode screen with the keyboard open.
 */
import type {PreviewHost} from '~sandbox/preview/run';
import {walkOnPhone} from './phone';
import {standsAbove} from './steps/standsAbove';
import {enterFirstPasscode, enterPasscode} from './steps/tillora';

/**
 * Exists in the page only, so it can be used inside the callbacks given to evaluate, but not
 * around them.
 */
declare const host: PreviewHost;

walkOnPhone(
  'a holder reads the statement and pays a saved payee',
  async phone => {
    const {page, press, type, see, shoot} = phone;
    await enterFirstPasscode(phone);
    await see('₹ 1,34,567.50');
    await shoot('self-service dashboard');

    await press('Transaction History');
    await enterPasscode(phone);
    await page.getByText('DEBITED').first().click();
    await see('debited from your account');
    await shoot('self-service statement');
    await press('sweep account');
    await see('As per RBI guidelines');
    await press('Back');

    // The host opens this screen directly, so the way to it through the app isn't walked here.
    await page.evaluate(() => host.open('SendMoney'));
    await press('SELECT BENEFICIARY');
    await page.getByText('RAVI KUMAR').click();
    await press('SEND MONEY');
    await type('Enter Amount', '500');
    await press('PROCEED');
    await enterPasscode(phone);
    await see('Your transaction is successful');
    await shoot('self-service receipt');
    await press('DONE');
    await see('Enter Passcode');
  },
  '?root=tillora&screenName=vtm_ca_profile',
);

walkOnPhone(
  'the passcode is typed with its button in sight above the keyboard',
  async phone => {
    // The screen opens with the caret in the field.
    await phone.see('Enter Passcode');
    await phone.page.evaluate(() => host.answer('device.keyboard', true));
    // 320 is half of the phone's height of 640.
    await standsAbove(phone, 'SUBMIT', 320);
  },
  '?root=tillora&screenName=vtm_ca_profile',
);
