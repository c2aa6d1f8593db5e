// Runs a WebAssembly program, which gets its arguments and a folder `/out` for a single file. The module `node:wasi` is
// not used, because it corrupts memory when little memory is left (Node 20.20).

const [OK, BAD_FILE] = [0, 8];
const [FOLDER_TYPE, FILE_TYPE] = [3, 4];
/** File descriptors of the standard output, the folder and the file. */
const [STDOUT, FOLDER, FILE] = [1, 3, 4];
const FOLDER_NAME = Buffer.from('/out');
/**
 * Sets all 64 bits, so the program finds no right missing.
 */
const ALL_RIGHTS = 0xffffffffffffffffn;

/**
 * Thrown by `proc_exit` to leave the running program at once, and caught in `runProgram`.
 */
class Exit {
  constructor(code) {
    this.code = code;
  }
}

/** Runs the program and returns the file that it has written. */
function runProgram(program, args, onPrint) {
  const encodedArgs = args.map(arg => Buffer.from(`${arg}\0`));
  let memory;
  // Made anew for each access, because the old buffer is detached when the program's memory grows.
  const view = () => new DataView(memory.buffer);
  const set = (pointer, value) => {
    view().setUint32(pointer, value, true);
    return OK;
  };
  const put = (pointer, bytes) => new Uint8Array(memory.buffer).set(bytes, pointer);

  let file = Buffer.alloc(1 << 16);
  let [size, position] = [0, 0];
  function write(bytes) {
    const end = position + bytes.length;
    // At least doubles the buffer, so many small writes rarely copy it: 10 bytes after a full
    // 65,536 give 131,072.
    if (end > file.length) file = Buffer.concat([file, Buffer.alloc(Math.max(end, 2 * file.length) - file.length)]);
    file.set(bytes, position);
    position = end;
    // Overwriting earlier bytes after a seek must not shorten the file.
    size = Math.max(size, end);
  }

  const system = {
    args_sizes_get(count, bytes) {
      set(count, encodedArgs.length);
      return set(bytes, Buffer.concat(encodedArgs).length);
    },
    // Fills a table of 4-byte pointers and puts the words one after another. For "a" and "bc",
    // with their closing zeros, the second pointer is 2 higher than the first.
    args_get(list, text) {
      for (const [i, word] of encodedArgs.entries()) {
        set(list + 4 * i, text);
        put(text, word);
        text += word.length;
      }
      return OK;
    },
    clock_time_get(_clock, _precision, time) {
      view().setBigUint64(time, BigInt(Date.now()) * 1_000_000n, true);
      return OK;
    },
    // The program tries descriptors upwards from 3, and the error for 4 ends its search.
    fd_prestat_get(fd, stat) {
      if (fd !== FOLDER) return BAD_FILE;
      set(stat, 0);
      return set(stat + 4, FOLDER_NAME.length);
    },
    fd_prestat_dir_name(_fd, name) {
      put(name, FOLDER_NAME);
      return OK;
    },
    // Ignores the name, so every path leads to the one file, which is neither emptied nor rewound.
    path_open(_folder, _lookup, _name, _length, _mode, _rights, _inherited, _flags, fd) {
      return set(fd, FILE);
    },
    fd_fdstat_get(fd, stat) {
      set(stat, fd === FOLDER ? FOLDER_TYPE : FILE_TYPE);
      set(stat + 4, 0);
      view().setBigUint64(stat + 8, ALL_RIGHTS, true);
      view().setBigUint64(stat + 16, ALL_RIGHTS, true);
      return OK;
    },
    fd_fdstat_set_flags: () => OK,
    fd_seek(_fd, offset, from, result) {
      // `from` is 0 for the start, 1 for the current position and 2 for the end: offset -10 from
      // the end of 100 bytes gives 90.
      position = Number(offset) + [0, position, size][from];
      view().setBigUint64(result, BigInt(position), true);
      return OK;
    },
    // Each part is a pair of 4-byte numbers, address and length. Output to other descriptors, such
    // as standard error, is dropped but reported as written.
    fd_write(fd, parts, count, written) {
      let length = 0;
      for (let part = parts; part < parts + 8 * count; part += 8) {
        const [start, bytes] = [view().getUint32(part, true), view().getUint32(part + 4, true)];
        const data = new Uint8Array(memory.buffer, start, bytes);
        if (fd === FILE) write(data);
        else if (fd === STDOUT) onPrint?.(Uint8Array.from(data));
        length += bytes;
      }
      return set(written, length);
    },
    // Zero bytes read means the end of the input.
    fd_read: (_fd, _parts, _count, read) => set(read, 0),
    fd_close: () => OK,
    proc_exit(code) {
      throw new Exit(code);
    },
  };

  // The system functions need `memory`, so it must be set before `_start` runs.
  const { exports } = new WebAssembly.Instance(program, { wasi_snapshot_preview1: system });
  memory = exports.memory;
  try {
    exports._start();
  } catch (end) {
    // Returning normally and exiting with 0 both count as success; other errors, such as traps,
    // are passed on.
    if (!(end instanceof Exit)) throw end;
    if (end.code) throw new Error(`The program ended with ${end.code}.`);
  }
  // Cuts off the buffer's spare room.
  return file.subarray(0, size);
}

module.exports = { runProgram };
