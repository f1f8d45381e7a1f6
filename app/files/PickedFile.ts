export interface PickedFile {
  /** The content in Base64. Empty if the file is too large to be read. */
  image: string;
  /** The URI of the app's own copy, because Android can revoke access to the original file. */
  fileCopyUri: string;
  fileName: string;
  size: number;
  /** For example "1.5 MB". */
  fileSizeFormat: string;
  type: string;
  /** In pixels. Only for photos. */
  width?: number;
  height?: number;
}
