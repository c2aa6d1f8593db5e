// What the machine knows this thread by: whoever began it can only then have it leave the processors to others.
const { readlinkSync } = require('node:fs');
const { basename } = require('node:path');

exports.task = process.platform === 'linux' ? Number(basename(readlinkSync('/proc/thread-self'))) : undefined;
