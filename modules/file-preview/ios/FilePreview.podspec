Pod::Spec.new do |s|
  s.name           = 'FilePreview'
  s.version        = '1.0.0'
  s.summary        = 'Shows a file above all open screens'
  s.author         = 'Corvaline'
  s.homepage       = 'https://corvaline.example'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { :path => '.' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
