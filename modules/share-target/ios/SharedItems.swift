import Foundation
import UniformTypeIdentifiers

/// Reads the texts, web addresses and files that another app has shared. Files are copied to a folder that
/// the system empties. A file that could not be read has an empty path, so that the app can tell the user.
enum SharedItems {
  static func read(_ context: NSExtensionContext?) async -> [[String: String]] {
    let shared = context?.inputItems.compactMap { $0 as? NSExtensionItem } ?? []
    var items: [[String: String]] = []
    for provider in shared.flatMap({ $0.attachments ?? [] }) {
      if let item = await read(provider) { items.append(item) }
    }
    return items
  }

  private static func read(_ provider: NSItemProvider) async -> [String: String]? {
    let isFile = provider.hasItemConformingToTypeIdentifier(UTType.fileURL.identifier)
    if !isFile, provider.hasItemConformingToTypeIdentifier(UTType.url.identifier) {
      return toText(await load { provider.loadObject(ofClass: URL.self, completionHandler: $0) }?.absoluteString)
    }
    if !isFile, provider.hasItemConformingToTypeIdentifier(UTType.plainText.identifier) {
      return toText(await load { provider.loadObject(ofClass: String.self, completionHandler: $0) })
    }
    return await readFile(provider)
  }

  private static func toText(_ text: String?) -> [String: String]? {
    text.map { ["type": "text", "value": $0] }
  }

  private static func readFile(_ provider: NSItemProvider) async -> [String: String]? {
    let types = provider.registeredTypeIdentifiers.compactMap { UTType($0) }
    guard let type = types.first(where: { $0.conforms(to: .data) && !$0.conforms(to: .url) }) else {
      return await readAddressedFile(provider)
    }
    let path: String? = await withCheckedContinuation { continuation in
      _ = provider.loadFileRepresentation(forTypeIdentifier: type.identifier) { file, _ in
        // The system deletes the file after this block.
        continuation.resume(returning: file.flatMap { try? copy($0) })
      }
    }
    return ["type": type.preferredMIMEType ?? "file", "value": path ?? ""]
  }

  /// For apps that offer only the file's address. Returns nil if the item is not a file.
  private static func readAddressedFile(_ provider: NSItemProvider) async -> [String: String]? {
    guard provider.hasItemConformingToTypeIdentifier(UTType.fileURL.identifier) else { return nil }
    let file = await load { provider.loadObject(ofClass: URL.self, completionHandler: $0) }
    let type = file.flatMap { UTType(filenameExtension: $0.pathExtension)?.preferredMIMEType }
    return ["type": type ?? "file", "value": file.flatMap { try? copy($0) } ?? ""]
  }

  private static func copy(_ file: URL) throws -> String {
    let folder = FileManager.default.temporaryDirectory.appendingPathComponent(UUID().uuidString)
    try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
    let copy = folder.appendingPathComponent(file.lastPathComponent)
    try FileManager.default.copyItem(at: file, to: copy)
    return copy.path
  }

  private static func load<Value>(_ start: (@escaping @Sendable (Value?, Error?) -> Void) -> Progress) async -> Value? {
    await withCheckedContinuation { continuation in
      _ = start { value, _ in continuation.resume(returning: value) }
    }
  }
}
