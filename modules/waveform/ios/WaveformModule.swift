import AVFoundation
import ExpoModulesCore

public final class WaveformModule: Module {
  /// All Expo modules share one queue by default. Reading a long sound would hold up the others, and with them every
  /// request, which needs the credentials from the protected storage.
  private static let queue = DispatchQueue(label: "com.corvalinemobile.waveform", qos: .utility)

  public func definition() -> ModuleDefinition {
    Name("CorvalineWaveform")

    AsyncFunction("read") { (name: String) -> [String: Any] in
      let folders = FileManager.default.urls(for: .cachesDirectory, in: .userDomainMask)
      return try Self.read(folders[0].appendingPathComponent(name))
    }.runOnQueue(Self.queue)
  }

  /// A sound is divided into about this many parts.
  private static let count: AVAudioFramePosition = 900

  /// In seconds. No voice message is longer, but a small file can hold hours of silence. The other sounds would wait
  /// for it.
  private static let longest = 30.0 * 60

  /// Computes the average loudness of each part.
  private static func read(_ file: URL) throws -> [String: Any] {
    let sound = try AVAudioFile(forReading: file)
    let format = sound.processingFormat
    let duration = Double(sound.length) / format.sampleRate
    guard duration <= longest else {
      throw Exception(name: "TooLong", description: "The sound is too long to be measured")
    }
    let part = AVAudioFrameCount(max(1, sound.length / count))
    var peaks: [Double] = []
    if let buffer = AVAudioPCMBuffer(pcmFormat: format, frameCapacity: part) {
      while sound.framePosition < sound.length {
        try sound.read(into: buffer, frameCount: part)
        let length = Int(buffer.frameLength)
        guard length > 0, let samples = buffer.floatChannelData?[0] else { break }
        let sum = (0..<length).reduce(0.0) { $0 + Double(abs(samples[$1])) }
        peaks.append(sum / Double(length))
      }
    }
    return ["peaks": peaks, "duration": duration * 1000]
  }
}
