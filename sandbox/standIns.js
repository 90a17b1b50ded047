// Which file of the sandbox takes the place of a file of the app: one of the same name, in the browser and in the tests.
const fs = require('node:fs');
const path = require('node:path');

const device = path.join(__dirname, '../src/device');
const phone = path.join(__dirname, 'phone');

exports.toStandIn = file => {
  const standIn = path.join(phone, path.basename(file));
  return path.dirname(file) === device && fs.existsSync(standIn) ? standIn : file;
};
