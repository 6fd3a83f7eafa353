/**
 * Packs encoded frames into nested MP4 boxes: file type, then description, then data. The
 * description stands before the data, so a player knows sizes, times and positions before the
 * first frame arrives. Numbers are written with the high byte first.
 */
type Film = {
  width: number;
  height: number;
  framesPerSecond: number;
  settings: Buffer;
  pictureSettings: Buffer;
  frames: Buffer[];
};

const long = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => {
    bytes.writeUInt32BE(value, index * 4);
  });
  return bytes;
};
const short = (...values: number[]) => Buffer.from(values.flatMap((value) => [value >> 8, value & 255]));
/**
 * The length of a box includes its own 8 bytes of length and type.
 */
const box = (type: string, ...parts: Buffer[]): Buffer => {
  const content = Buffer.concat(parts);
  return Buffer.concat([long(content.length + 8), Buffer.from(type, 'latin1'), content]);
};
const zeros = (count: number) => Buffer.alloc(count);
const MATRIX = long(0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000);

/** Creates an MP4 file from the frames of a video. It can be played before it has loaded completely. */
export function wrapFilm({ width, height, framesPerSecond, settings, pictureSettings, frames }: Film): Buffer {
  // One unit of time is one frame, so 65 frames at 20 per second last 3.25 seconds.
  const duration = frames.length;
  // Each frame is preceded by its length in 4 bytes. The sizes in `stsz` include them.
  const samples = frames.map((frame) => Buffer.concat([long(frame.length), frame]));
  const start = box('ftyp', Buffer.from('isom'), long(512), Buffer.from('isomiso2avc1mp41'));
  // Profile and level (66, 0xc0, 30) repeat the start of `settings` and must change together with
  // it.
  const decoder = box(
    'avcC',
    Buffer.from([1, 66, 0xc0, 30, 0xff, 0xe1]),
    short(settings.length),
    settings,
    Buffer.from([1]),
    short(pictureSettings.length),
    pictureSettings,
  );
  const format = box(
    'avc1',
    zeros(6),
    short(1),
    zeros(16),
    short(width, height),
    long(0x480000, 0x480000, 0),
    short(1),
    zeros(32),
    short(24, 0xffff),
    decoder,
  );
  // Called twice. The position always takes 4 bytes, so the length is the same for 0 as for the
  // real value.
  const describe = (dataStart: number) => {
    // All frames form a single chunk, so one position is enough. `stss` names only frame 1 as
    // complete, so decoding must start there.
    const table = box(
      'stbl',
      box('stsd', long(0, 1), format),
      box('stts', long(0, 1, duration, 1)),
      box('stss', long(0, 1, 1)),
      box('stsc', long(0, 1, 1, duration, 1)),
      box('stsz', long(0, 0, duration, ...samples.map((sample) => sample.length))),
      box('stco', long(0, 1, dataStart)),
    );
    const information = box(
      'minf',
      box('vmhd', long(1, 0, 0)),
      box('dinf', box('dref', long(0, 1), box('url ', long(1)))),
      table,
    );
    const media = box(
      'mdia',
      box('mdhd', long(0, 0, 0, framesPerSecond, duration), short(0x55c4, 0)),
      box('hdlr', long(0, 0), Buffer.from('vide'), zeros(13)),
      information,
    );
    // Width and height have 16 bits after the point, hence the shift.
    const track = box(
      'trak',
      box('tkhd', long(3, 0, 0, 1, 0, duration, 0, 0, 0, 0), MATRIX, long(width << 16, height << 16)),
      media,
    );
    const head = box(
      'mvhd',
      long(0, 0, 0, framesPerSecond, duration, 0x10000),
      short(0x100, 0),
      zeros(8),
      MATRIX,
      zeros(24),
      long(2),
    );
    return box('moov', head, track);
  };
  // The description contains the position of the data, which begins directly after it. So compute its length first.
  const dataStart = start.length + describe(0).length + 8;
  // The 8 added above are the header of `mdat`. Anything inserted before it would shift the frames
  // and must be counted too.
  return Buffer.concat([start, describe(dataStart), box('mdat', ...samples)]);
}
