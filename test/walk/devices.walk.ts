/*
 * Accepts one carton of sound boxes, rejects another and adds a single device, each by a scan. No
 * camera is involved: the walk waits for the scanner's instruction and then emits the scan result
 * through the host in the page. The messages and lists that follow show what the app made of the
 * label.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import {cartonLabel, codes} from '~sandbox/bank/replies/devices';
import type {PreviewHost} from '~sandbox/preview/run';
import {walkOnPhone} from './phone';

walkOnPhone(
  'books sound boxes in and out by scanning them',
  async ({page, logIn, press, see, miss, shoot}) => {
    const order = (id: string) => page.getByRole('button', {name: new RegExp(id)}).click();
    // Seeing the instruction first matters, because an event emitted before the scanner is open
    // could go unheard. The label's text is passed as an argument, since the inner function runs
    // in the page and can't see this scope.
    async function scan(instruction: string, data: string) {
      await see(instruction);
      await page.evaluate(
        read => (window as unknown as {host: PreviewHost}).host.emit('onBarcodeScanResult', read),
        {status: true, data},
      );
    }

    await logIn(AGENTS.teamLead);
    await press('Device Management');
    await press('My Orders');
    await order('ORD5001');
    await press('Accept Order');
    // The count on the label has to return in the message: 12 here. The label below is made
    // without a count, and its message speaks of 3.
    await scan('to accept the order', cartonLabel('CTN7002', 12));
    await see('Superbox with 12 devices will be accepted');
    await shoot('carton');
    await press('Yes');
    await see('Your inventory is 90% full');
    await shoot('carton accepted');
    await press('OK');

    await press('My Orders');
    await order('ORD5002');
    await press('Reject Order');
    await press('Packaging is damaged');
    await shoot('reasons');
    // The button that opened the reasons has the same name, so the search is limited to the
    // dialog.
    await page.getByRole('dialog').getByRole('button', {name: 'Reject Order'}).click();
    await scan('to reject the order', cartonLabel('CTN7001'));
    await see('Superbox with 3 devices will be rejected');
    await press('Yes');
    await see('SOUNDBOX SB-4G has been rejected from your order');
    await press('OK');

    await press('My Devices');
    await see(codes.held);
    // The device must be absent now, or seeing it at the end would prove nothing.
    await miss(codes.device);
    await press('Add new device');
    await scan('Scan the device ID', `${codes.device}-SB4G`);
    await see('SIM Number');
    await shoot('device');
    await press('Yes');
    await press('OK');
    await miss('has been added');
    await see(codes.device);
    await shoot('my devices');
  },
);
