// In the browser and in tests, each file of src/device is replaced by the sandbox's file of the same name in phone/.
const fs = require('node:fs');
const path = require('node:path');

const device = path.join(__dirname, '../src/device');
const phone = path.join(__dirname, 'phone');

exports.toStandIn = file => {
  const standIn = path.join(phone, path.basename(file));
  return path.dirname(file) === device && fs.existsSync(standIn) ? standIn : file;
};
