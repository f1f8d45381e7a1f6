// The phone's files, and the classes by which the app reaches them.
import { dirname } from 'node:path';

import type { Phone } from './phone';

const pathOf = (place: string) =>
  place.startsWith('file://') ? decodeURIComponent(place.slice('file://'.length)) : place;

/** iOS writes fewer characters of a name as "%…" than Android does. */
const addressOf = (path: string, isAndroid: boolean) => {
  const written = isAndroid
    ? path.split('/').map(encodeURIComponent).join('/')
    : encodeURI(path).replace(/[?#;]/g, encodeURIComponent);
  return `file://${written}`;
};

const homeOf = ({ isAndroid }: Phone) => (isAndroid ? 'file:///data/user/0/app' : 'file:///var/mobile/app');

/** The folder for what the app can do without. */
export const cacheOf = (phone: Phone) => `${homeOf(phone)}/cache/`;

/** Each function takes an address or a path. */
export class Files {
  constructor(private contents: Map<string, Buffer>) {}

  has = (place: string) => this.contents.has(pathOf(place));
  /** The paths of the files in a folder. */
  within = (folder: string) =>
    [...this.contents.keys()].filter((path) => dirname(path) === pathOf(folder).replace(/\/$/, ''));
  write = (place: string, content: string | Uint8Array) => void this.contents.set(pathOf(place), Buffer.from(content));
  read(place: string): Buffer {
    const content = this.contents.get(pathOf(place));
    if (!content) throw new Error(`There is no file ${pathOf(place)}`);
    return content;
  }

  remove = (place: string) => {
    this.read(place);
    this.contents.delete(pathOf(place));
  };
}

export function fileSystem(phone: Phone) {
  const { files, isAndroid } = phone;
  class FileSystemFile {
    constructor(readonly uri: string) {}
    validatePath() {}
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return this.exists ? files.read(this.uri).length : 0;
    }
    text = async () => files.read(this.uri).toString();
    base64 = async () => files.read(this.uri).toString('base64');
    bytes = async () => new Uint8Array(files.read(this.uri));
    create = () => files.write(this.uri, '');
    delete = () => files.remove(this.uri);
    writeSync = (content: string | Uint8Array, { encoding = 'utf8' }: { encoding?: BufferEncoding } = {}) =>
      files.write(this.uri, typeof content === 'string' ? Buffer.from(content, encoding) : content);
  }

  class FileSystemDirectory {
    exists = true;
    constructor(readonly uri: string) {}
    validatePath() {}
    create() {}
    delete = () => files.within(this.uri).forEach(files.remove);
    createFile(name: string) {
      const file = new FileSystemFile(addressOf(`${pathOf(this.uri).replace(/\/$/, '')}/${name}`, isAndroid));
      file.create();
      return file;
    }
    listAsRecords() {
      return files.within(this.uri).map((path) => ({ isDirectory: false, uri: addressOf(path, isAndroid) }));
    }
  }

  return {
    FileSystemFile,
    FileSystemDirectory,
    documentDirectory: `${homeOf(phone)}/files/`,
    cacheDirectory: cacheOf(phone),
    bundleDirectory: `${homeOf(phone)}/bundle/`,
  };
}
