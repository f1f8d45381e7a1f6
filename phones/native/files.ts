/*
 * Keeps the phone's files in a map from plain paths to bytes and offers them to the app through
 * classes shaped like those of Expo's file system. URIs are decoded on the way in and escaped
 * again on the way out, so a path and its URI reach the same entry. The map belongs to
 * `phone.data`, which is how files outlive a closed app. Folders are not stored; they exist only
 * as parts of file paths.
 */
import { dirname } from 'node:path';

import type { Phone } from './phone';

const pathOf = (uriOrPath: string) =>
  uriOrPath.startsWith('file://') ? decodeURIComponent(uriOrPath.slice('file://'.length)) : uriOrPath;

/** iOS escapes fewer characters in a path than Android. */
const uriOf = (path: string, isAndroid: boolean) => {
  // For 'a+b c.pdf', Android gives 'a%2Bb%20c.pdf' and iOS 'a+b%20c.pdf'. Splitting at the slashes
  // keeps them from being escaped.
  const escaped = isAndroid
    ? path.split('/').map(encodeURIComponent).join('/')
    : encodeURI(path).replace(/[?#;]/g, encodeURIComponent);
  return `file://${escaped}`;
};

const homeOf = ({ isAndroid }: Phone) => (isAndroid ? 'file:///data/user/0/app' : 'file:///var/mobile/app');

export const cacheOf = (phone: Phone) => `${homeOf(phone)}/cache/`;

export class Files {
  constructor(private contents: Map<string, Buffer>) {}

  has = (uriOrPath: string) => this.contents.has(pathOf(uriOrPath));
  /**
   * Lists direct children only: '/a/b.txt' is within '/a/', but '/a/c/d.txt' is not. The final
   * slash goes because `dirname` returns none.
   */
  within = (folder: string) =>
    [...this.contents.keys()].filter((path) => dirname(path) === pathOf(folder).replace(/\/$/, ''));
  write = (uriOrPath: string, content: string | Uint8Array) =>
    void this.contents.set(pathOf(uriOrPath), Buffer.from(content));
  read(uriOrPath: string): Buffer {
    const content = this.contents.get(pathOf(uriOrPath));
    if (!content) throw new Error(`There is no file ${pathOf(uriOrPath)}`);
    return content;
  }

  remove = (uriOrPath: string) => {
    // Throws if the file doesn't exist, where `delete` alone would pass silently.
    this.read(uriOrPath);
    this.contents.delete(pathOf(uriOrPath));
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
    /**
     * Also empties a file that already exists.
     */
    create = () => files.write(this.uri, '');
    delete = () => files.remove(this.uri);
    /**
     * The encoding applies only to strings: with 'base64', the text is decoded and the bytes are
     * stored.
     */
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
      const file = new FileSystemFile(uriOf(`${pathOf(this.uri).replace(/\/$/, '')}/${name}`, isAndroid));
      file.create();
      return file;
    }
    listAsRecords() {
      return files.within(this.uri).map((path) => ({ isDirectory: false, uri: uriOf(path, isAndroid) }));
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
